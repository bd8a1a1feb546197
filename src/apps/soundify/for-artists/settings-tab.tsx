/*
 * Renders the settings tab: the verification card, the theme switch, a card for hidden works and a
 * summary of the account. The components keep no state of their own. They read the shared state
 * while rendering, and their buttons call the actions of shown.ts, which change that state and
 * then ask for a redraw.
 */
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { Switch } from '../../../ui/switch';
import { PillButton } from '../pieces/buttons';
import { getPlayerDominantGenre } from '../stats/figures';
import css from './for-artists.module.css';
import { activeSince, totalPlays } from './overview-figures';
import { Card, Facts } from './pieces';
import { applyForBadge, PLAYS_FOR_BADGE, removeBadge, restoreHidden, switchTheme } from './shown';

export function SettingsTab() {
  // Counted once and handed down, so the progress towards the badge and the streams in the summary
  // show the same number.
  const plays = totalPlays();
  // The title names the theme in use, while the line and the icon name the one that the switch
  // leads to. In light mode that is "Light Mode", a moon and "Switch to dark theme".
  const isLight = Boolean(state.soundifyWhiteMode);
  return (
    <>
      <Verification plays={plays} />
      <Card
        title={isLight ? 'Light Mode' : 'Dark Mode'}
        line={isLight ? 'Switch to dark theme' : 'Switch to light theme'}
        trailing={
          <>
            <Icon name={isLight ? 'moon' : 'sun'} class="text-[17px] text-ink-2" />
            <Switch isOn={isLight} label="Light Mode" onChange={switchTheme} />
          </>
        }
      />
      <HiddenContent />
      <Card title="Account Summary">
        <Facts
          facts={[
            ['Artist Name', state.name],
            ['Genre', getPlayerDominantGenre()],
            ['Total Fans', formatCompact(state.fans)],
            ['Soundify Streams', formatCompact(plays)],
            ['Monthly Listeners', formatCompact(state.listeners)],
            ['Active Since', `Week ${activeSince()}`],
            [
              'Status',
              state.soundifyVerified ? <span class="text-(--app)">Verified Artist</span> : 'Standard Artist',
            ],
          ]}
        />
      </Card>
    </>
  );
}

/**
 * Shows one of three cards: the badge with a way to remove it, the offer to apply, or the progress
 * so far. With 125,000 plays the bar gets 125,000 / 500,000 = 0.25. The 500K in the texts is typed
 * by hand, so it has to change together with PLAYS_FOR_BADGE.
 */
function Verification({ plays }: { plays: number }) {
  // Asked before the plays are looked at, so a badge once given stays, whatever the count is now.
  if (state.soundifyVerified) {
    return (
      <Card
        title="Artist Verification"
        line="Active — badge shows on your profile"
        trailing={<PillButton onClick={removeBadge}>Remove</PillButton>}
      >
        <p class="mt-3 flex items-center gap-2 font-[620] text-(--app)">
          <Icon name="circle-check" /> Your artist badge is active
        </p>
      </Card>
    );
  }
  // Only for reading. The comparison and the bar below work with the raw number.
  const streams = formatCompact(plays);
  return (
    <Card title="Artist Verification" line="Unlocks a checkmark badge on your Soundify profile">
      {plays >= PLAYS_FOR_BADGE ? (
        <>
          <p class="mt-3 text-[14px]">
            You qualify for verification. Your Soundify streams meet the 500K threshold.
          </p>
          <button type="button" class={`${css.wide} ${css.green}`} onClick={applyForBadge}>
            Apply for Verification
          </button>
        </>
      ) : (
        <>
          <p class="mt-3 mb-2.5 text-[14px]">Requires 500K Soundify streams. You currently have {streams}.</p>
          <ProgressBar value={plays / PLAYS_FOR_BADGE} label="Streams for the badge" colour="var(--app)" />
          <p class="mt-1.5 flex justify-between text-[12px] text-ink-2">
            <span>{streams}</span>
            <span>500K needed</span>
          </p>
        </>
      )}
    </Card>
  );
}

/**
 * Counts the hidden works from the same two lists that restoreHidden empties, so the card goes
 * away once they are restored.
 */
function HiddenContent() {
  const songs = state.soundifyRemovedSongs.length;
  const albums = state.soundifyRemovedAlbums.length;
  if (songs + albums === 0) return null;
  return (
    <Card
      title="Hidden Content"
      line={`${songs} ${songs === 1 ? 'song' : 'songs'} · ${albums} ${albums === 1 ? 'album' : 'albums'} removed from Soundify`}
    >
      <button type="button" class={css.wide} onClick={restoreHidden}>
        Restore All Hidden Content
      </button>
    </Card>
  );
}
