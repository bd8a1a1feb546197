/*
 * Draws a row for each app with its followers and a switch. It keeps no selection of its own: a
 * switch sends a new list to onChange, and the new state shows once the parent passes it back as
 * chosen.
 */
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { appOf } from '../../../shell/features';
import { Switch } from '../../../ui/switch';
import type { SocialApp } from '../record';
import { APPS, REACH, reachOf } from './audience';
import { APP_LOOK, AppMark } from './pieces';

interface AppSwitchesProps {
  chosen: readonly SocialApp[];
  onChange: (apps: readonly SocialApp[]) => void;
}

/** Lets the player choose the apps, and shows the reach of each. */
export function AppSwitches({ chosen, onChange }: AppSwitchesProps) {
  // Zero when nothing is chosen, but only chosen apps divide by it. ClipTok and Chirp alone add up
  // to 0.73 and show 74% and 26%.
  const all = reachOf(chosen);
  // Flips one app and keeps the rest. Filtering APPS keeps their order fixed, whatever the order
  // of the clicks.
  const toggle = (app: SocialApp) =>
    onChange(APPS.filter((each) => chosen.includes(each) !== (each === app)));
  return (
    <fieldset class="mt-5">
      <legend class="label mb-2">Post on</legend>
      <div class="card px-3.5 py-1">
        {APPS.map((app) => (
          <div key={app} class="flex items-center gap-3 border-line py-2.5 not-last:border-b">
            <AppMark app={app} />
            <span class="min-w-0 flex-1">
              <b class="block font-[640]">{APP_LOOK[app].name}</b>
              <span class="small block">
                {formatCompact(orZero(appOf(APP_LOOK[app].name)?.reach?.()))} followers
                {chosen.includes(app) && ` · ${Math.round((REACH[app] / all) * 100)}% of the views`}
              </span>
            </span>
            <Switch label={APP_LOOK[app].name} isOn={chosen.includes(app)} onChange={() => toggle(app)} />
          </div>
        ))}
      </div>
    </fieldset>
  );
}
