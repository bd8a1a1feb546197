import { Icon } from '../../../ui/icon';

/** Icons that only belong to the look of the app. */
export const Marks = ({ icons }: { icons: readonly string[] }) => (
  <span aria-hidden="true" class="flex shrink-0 gap-5 px-1 text-[16px] text-ink-2">
    {icons.map((icon) => (
      <Icon key={icon} name={icon} />
    ))}
  </span>
);
