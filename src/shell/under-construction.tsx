/*
 * Draws a placeholder screen from nothing but a title. The same title decides the picture: a phone
 * app's image if one matches, else the icon of a World row, else a helmet.
 */
import { Icon } from '../ui/icon';
import { ScreenHeader } from '../ui/screen-header';
import { phoneApps } from './features';
import { WORLD_GROUPS } from './world/destinations';

/** Shown for apps and views that nobody has built yet. */
export const UnderConstruction = ({ title }: { title: string }) => (
  <div class="flex h-full flex-col bg-black">
    <ScreenHeader title={title} />
    <div class="flex flex-1 flex-col items-center justify-center gap-6 pb-24">
      <Mark of={title} />
      <p class="px-edge text-center text-small font-semibold tracking-[0.2em] text-ink-3 uppercase">
        <Icon name="triangle-exclamation" class="mr-2 text-hype" />
        Under Construction
      </p>
    </div>
  </div>
);

function Mark({ of: title }: { of: string }) {
  // The title may be the name in an app's row or one of its keys, so an app without a row is found
  // by key only.
  const app = phoneApps().find(({ keys, row }) => row?.name === title || keys.includes(title));
  if (app) return <img src={`assets/apps/${app.mark}.png`} alt="" width={96} height={96} />;
  const place = WORLD_GROUPS.flatMap(({ rows }) => rows).find(({ label }) => label === title);
  return (
    <span class="grid size-24 place-items-center rounded-[22px] border border-line bg-stage text-[38px] text-ink-2">
      <Icon name={place?.icon ?? 'helmet-safety'} />
    </span>
  );
}
