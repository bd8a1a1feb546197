import css from './behind.module.css';

interface BehindProps {
  picture: string;
  /** The spotlights are on. */
  isLit?: boolean;
}

/** A venue behind the upper part of a sheet, from its edge to below its title. */
export const Behind = ({ picture, isLit = false }: BehindProps) => (
  <div aria-hidden="true" class={css.behind} data-lit={isLit}>
    <img key={picture} src={picture} alt="" />
    {isLit && [1, 2, 3, 4].map((beam) => <i key={beam} style={{ '--beam': beam }} />)}
  </div>
);
