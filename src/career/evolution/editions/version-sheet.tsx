import type { Song } from '../../../core/record/song';
import { whyNot } from '../../../core/refusal';
import { songWith } from '../../../music/catalog/find';
import { costOf } from '../../../music/editions/version-picker';
import { VERSIONS } from '../../../music/editions/versions';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { SheetRow } from '../../../ui/sheet-row';
import { SongRow } from '../../../ui/song-row';
import { checkVersion, releaseAnotherVersion } from './extended';

const LINES: Partial<Record<NonNullable<Song['versionType']>, readonly [name: string, line: string]>> = {
  remix: ['Club Remix', 'high-energy release'],
  acoustic: ['Acoustic Version', 'critical appeal'],
  spedup: ['Sped Up Version', 'short viral push'],
};

export const openVersions = (id: number): void => openSheet('Create a version', Versions, { id });

function Versions({ id }: { id: number }) {
  const song = songWith(id);
  if (!song) return null;
  return (
    <div class="rests-first">
      <p class="label">Original track</p>
      <SongRow title={song.title} cover={song.coverArt} />
      {VERSIONS.map((kind) => {
        const [name, line] = LINES[kind.type] ?? [kind.name, ''];
        return (
          <SheetRow
            key={kind.type}
            icon={kind.icon}
            value={name}
            line={`${costOf(kind.price)} · ${line}`}
            obstacle={whyNot(() => checkVersion(kind))}
            onClick={() => {
              releaseAnotherVersion(id, kind.type);
              closeBottomSheet();
            }}
          />
        );
      })}
    </div>
  );
}
