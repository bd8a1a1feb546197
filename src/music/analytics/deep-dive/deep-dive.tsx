/*
 * Shows an album or a song in depth under three tabs. `DeepDive` holds the preferences and the
 * open tab as state, looks the subject up on every render and passes all three to `Body`, which
 * derives the figures. After a save in the customizer it reads the preferences again, which
 * redraws the page in the new colours and spacing.
 */
import { useState } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { showModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Page } from '../../../ui/page';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SignButton } from '../../../ui/sign-button';
import { Customizer } from './customizer';
import css from './deep-dive.module.css';
import { deepDiveFigures, type Subject, subjectOf } from './figures';
import { Overview } from './overview';
import { Platforms } from './platforms';
import {
  type AnalyticsPreferences,
  accentColour,
  analyticsPreferences,
  type DeepDiveTab,
} from './preferences';
import { StreamCurve } from './stream-curve';
import { Tracks } from './tracks';

const TABS = [
  ['overview', 'Overview'],
  ['tracks', 'Tracks'],
  ['platforms', 'Platforms'],
] as const;

interface DeepDiveProps {
  of: Subject['kind'];
  id: number;
  /**
   * Takes precedence over the player's default tab.
   */
  tab?: DeepDiveTab;
}

/** Detailed figures of an album or a song. The player can choose what is shown. */
export function DeepDive({ of, id, tab: first }: DeepDiveProps) {
  const [preferences, setPreferences] = useState(analyticsPreferences);
  // The default counts only when the page opens; saving other preferences later doesn't move the
  // player to another tab.
  const [tab, setTab] = useState(first ?? preferences.defaultTab);
  // Null if nothing has this id; the page then keeps its frame and shows an empty state.
  const subject = subjectOf(of, id);
  const { density } = preferences;
  // The dialog stores the settings before it calls `onSave`, so reading them here gives the new
  // ones.
  const customize = () =>
    showModal('Customize Deep Dive', Customizer, { onSave: () => setPreferences(analyticsPreferences()) });
  return (
    <div
      class={css.page}
      style={{ '--accent': accentColour(preferences), '--inner': density === 'compact' ? '12px' : '17px' }}
    >
      <Page
        title="FULL DEEP DIVE"
        trailing={
          <SignButton
            icon="sliders"
            label="Customize"
            class="-mr-3 text-(--accent) text-[17px]"
            onClick={customize}
          />
        }
        id="album-analytics-content"
      >
        {subject ? (
          <>
            <Head subject={subject} />
            <div class={css.tabs}>
              <SegmentedTabs label="Deep dive" tabs={TABS} current={tab} onChange={setTab} />
            </div>
            <Body tab={tab} subject={subject} preferences={preferences} />
          </>
        ) : (
          <EmptyState icon="compact-disc" title="Album not found." />
        )}
      </Page>
    </div>
  );
}

function Head({ subject: { cover, title, type, tracks: rows } }: { subject: Subject }) {
  return (
    <div class="flex items-center gap-4 pt-2 pb-4">
      <Cover src={cover} size={84} />
      <div class="min-w-0">
        <h2 dir="auto" class="title line-clamp-4 break-words">
          {title}
        </h2>
        <p class="small mt-1">
          {type} · {counted(rows.length, 'track')} · Personalized analytics
        </p>
      </div>
    </div>
  );
}

interface BodyProps {
  tab: DeepDiveTab;
  subject: Subject;
  preferences: AnalyticsPreferences;
}

/**
 * The curve needs a real song, and the check on `kind` guarantees one: for a song, `subjectOf`
 * returns either null or a single row built from that song. An album may be empty or start with a
 * row that has no song.
 */
function Body({ tab, subject: { kind, tracks }, preferences }: BodyProps) {
  const figures = deepDiveFigures(tracks);
  if (tab === 'overview')
    return (
      <>
        <Overview figures={figures} shown={preferences.metrics} />
        {kind === 'song' && <StreamCurve song={tracks[0]!.song!} />}
      </>
    );
  if (tab === 'tracks') return <Tracks tracks={figures.ranked} />;
  return <Platforms figures={figures} of={kind} shown={preferences.platforms} />;
}
