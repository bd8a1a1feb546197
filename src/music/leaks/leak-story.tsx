/*
 * Shows a leak on the page of the song or album it belongs to. SongLeak and AlbumLeak each find
 * the incident in their own way and hand it to LeakStory, which adds the figures, the cost for the
 * debut and the answers given so far. Its buttons open the decision modal and the security menu by
 * their screen names.
 */
import { open } from '../../core/page';
import { isGone } from '../../core/record/is-it-out';
import type { LeakIncident } from '../../core/record/leak';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { LEAKED_REVENUE } from '../../sim/week/song-streams';
import { FactTile } from '../../ui/fact-tile';
import { PlainButton } from '../../ui/plain-button';
import { Section } from '../../ui/section';
import { SheetRow } from '../../ui/sheet-row';
import { leakedSongs, leakOfAlbum, leakToAnswer, leakWith } from '../catalog/leak-incidents';
import { ANSWERS } from './answers';
import { LeakFigures } from './leak-figures';
import { changeOf } from './percent';
import { SECURITY_LEVELS } from './security';

export function SongLeak({ song }: { song: Song }) {
  // A song that never leaked has no incident id; the empty string stands in, and without a match
  // nothing is drawn.
  const leak = leakWith(song.leakIncidentId ?? '');
  return leak ? <LeakStory leak={leak} song={song} /> : null;
}

export function AlbumLeak({ album }: { album: Project }) {
  const leak = leakOfAlbum(album);
  // One song is enough to show the cost, since leakMusic gives all tracks of an album the same
  // factor. If no song is found, the story appears without that part.
  return leak ? <LeakStory leak={leak} song={leakedSongs(leak)[0]} /> : null;
}

const STATUS = { unresolved: 'Spreading', contained: 'Contained', resolved: 'Settled' };

/** The story of a leak on the page of the song: the day, the player's reaction, and the cost. */
function LeakStory({ leak, song }: { leak: LeakIncident; song: Song | undefined }) {
  // The response button appears only if this very incident is the one leakToAnswer returns. The
  // security button goes away at the top level: levels count from 1, so the length of the list
  // equals the highest one.
  return (
    <Section label="Leak" title={leak.date} aside={STATUS[leak.status]}>
      <LeakFigures leak={leak} />
      <div class="mt-4 grid gap-2">
        {song && !isGone(song) && <Debut song={song} />}
        {leak.history.length > 0 && <History entries={leak.history} />}
        {leak === leakToAnswer() && (
          <PlainButton onClick={() => open('showDecisionModal', { id: leak.id })}>
            Choose how to respond
          </PlainButton>
        )}
        {state.securityLevel < SECURITY_LEVELS.length && (
          <PlainButton icon="shield-halved" onClick={() => open('openSecurityMenu')}>
            Vault Security
          </PlainButton>
        )}
      </div>
    </Section>
  );
}

/**
 * A factor of 0.82 spreads into the tile as a figure of 18% less with the tone "down". Once a
 * takedown has cleared the leaked mark, the revenue falls back to a factor of 1 and reads "±0%".
 */
const Debut = ({ song: { leakDebutFactor = 1, leaked } }: { song: Song }) => (
  <div class="grid grid-cols-2 gap-2">
    <FactTile label="Debut streams" {...changeOf(leakDebutFactor)} note="In its first four weeks" />
    <FactTile
      label="Revenue"
      {...changeOf(leaked ? LEAKED_REVENUE : 1)}
      note="From streaming, in the same weeks"
    />
  </div>
);

/**
 * The week can serve as the key because a leak takes at most one answer a week.
 */
const History = ({ entries }: { entries: LeakIncident['history'] }) => (
  <div class="card py-1">
    {entries.map(({ week, action, summary }) => (
      <SheetRow
        key={week}
        icon={ANSWERS[action].icon}
        label={`Week ${week}`}
        value={ANSWERS[action].label}
        line={summary}
      />
    ))}
  </div>
);
