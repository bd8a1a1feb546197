import { About } from './about';
import { Icon } from './icon';

export interface ButtonSignProps {
  icon: string;
  /** What the button does, for screen readers. */
  label: string;
  /** The title of the row, if each has such a button. */
  about?: string;
}

/** What stands on a button without words. */
export const ButtonSign = ({ icon, label, about }: ButtonSignProps) => (
  <>
    <Icon name={icon} label={label} />
    {about && (
      <About>
        <bdi>{about}</bdi>
      </About>
    )}
  </>
);
