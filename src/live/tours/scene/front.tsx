import type { ComponentChildren } from 'preact';
import css from './front.module.css';

interface FrontProps {
  picture: string;
  children: ComponentChildren;
}

/** The head of a page of touring, in front of a venue. */
export const Front = ({ picture, children }: FrontProps) => (
  <section class={css.front}>
    <img src={picture} alt="" />
    {children}
  </section>
);
