/*
 * Holds the looks that the campaign pages share: names and colours of the apps, colours of the
 * levels, the button to all campaigns and the ring for the expected score. The ring takes its
 * level from the same tier function that rates a posted snippet, so a score has the same name and
 * colour before and after posting.
 */
import { open } from '../../../core/page';
import { HeaderButton } from '../../../ui/header-button';
import { ProgressRing } from '../../../ui/progress-ring';
import type { SocialApp, ViralTier } from '../record';
import { tier } from './score';

/**
 * The Record type makes a new app a type error until it has a name and a colour here.
 */
export const APP_LOOK: Record<SocialApp, { name: string; colour: string }> = {
  cliptok: { name: 'ClipTok', colour: 'var(--color-app-cliptok)' },
  instapic: { name: 'Instapic', colour: 'var(--color-app-instapic)' },
  chirp: { name: 'Chirp', colour: 'var(--color-app-chirp)' },
};

/**
 * The key of the app is also the name of its picture file, so the two have to change together.
 */
export const AppMark = ({ app, size = 36 }: { app: SocialApp; size?: number }) => (
  <img src={`assets/apps/${app}.png`} alt="" class="shrink-0 rounded-[10px]" width={size} height={size} />
);

/** From cool colours to hot ones, the more successful a campaign is. */
export const TIER_COLOURS: Record<ViralTier, string> = {
  quiet: 'var(--color-ink-2)',
  building: 'var(--color-app-chirp)',
  trending: 'var(--color-violet-light)',
  viral: 'var(--color-verdict-hit)',
  massive: 'var(--color-gold)',
};

/** Opens the results of all campaigns. */
export const HubButton = () => (
  <HeaderButton icon="chart-column" label="All campaigns" onClick={() => open('openSocialCampaignHub')} />
);

/** The expected score as a bar. Its colour shows the level that the score would reach. */
export function Potential({ value }: { value: number }) {
  // Expects a score out of 100. A value of 76 fills 0.76 of the ring and reaches the viral level,
  // while 75 still has the colour and label of trending.
  const { key, label } = tier(value);
  const colour = TIER_COLOURS[key];
  return (
    <div class="bar-text flex items-center gap-3">
      <ProgressRing parts={[{ share: value / 100, colour }]} size={76} thickness={7}>
        <b id="vcs-potential" class="figure text-[19px]">
          {value}%
        </b>
      </ProgressRing>
      <div class="min-w-0">
        <p class="label">Potential</p>
        <p class="figure mt-1 text-[14px] leading-tight" style={{ color: colour }}>
          {label}
        </p>
      </div>
    </div>
  );
}
