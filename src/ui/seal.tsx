const EDGE =
  'M14.8 3.4A3.1 3.1 0 0 1 19.3 6.7A3.1 3.1 0 0 1 21 12A3.1 3.1 0 0 1 19.3 17.3A3.1 3.1 0 0 1 14.8 20.6A3.1 3.1 0 0 1 9.2 20.6A3.1 3.1 0 0 1 4.7 17.3A3.1 3.1 0 0 1 3 12A3.1 3.1 0 0 1 4.7 6.7A3.1 3.1 0 0 1 9.2 3.4A3.1 3.1 0 0 1 14.8 3.4z';

interface SealProps {
  /** What the seal says about the account, for screen readers. */
  name: string;
  /** Any CSS colour. */
  colour: string;
  size?: number;
}

/** The scalloped seal behind the name of a verified account. */
export const Seal = ({ name, colour, size = 17 }: SealProps) => (
  <svg viewBox="0 0 24 24" width={size} height={size} role="img" class="seal" style={{ fill: colour }}>
    <title>{name}</title>
    <path d={EDGE} />
    <path d="M8 12.3l2.8 2.8 5.4-5.7" />
  </svg>
);
