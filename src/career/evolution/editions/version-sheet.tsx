/*
 * Shows a sheet with the original song and three kinds of version to make from it. A tap releases
 * the chosen version and then closes the sheet.
 */
import { songWith } from '../../../music/catalog/find';
import { closeBottomSheet, openSheetUnder } from '../../../shell/overlays/sheet';
import { SheetRow } from '../../../ui/sheet-row';
import { releaseAnotherVersion } from './extended';
import { Original } from './original';

/**
 * The first entry is the type that releaseAnotherVersion looks up in VERSIONS. Costs are plain
 * text here, so a new price there needs a new line here.
 */
const CHOICES = [
  ['remix', 'compact-disc', 'Club Remix', '$500 · high-energy release'],
  ['acoustic', 'guitar', 'Acoustic Version', '10 energy · critical appeal'],
  ['spedup', 'forward', 'Sped Up Version', 'Free · short viral push'],
] as const;

export const openVersions = (id: number): void =>
  openSheetUnder('CAREER EVOLUTION', 'Create a version', Versions, { id });

function Versions({ id }: { id: number }) {
  const song = songWith(id);
  if (!song) return null;
  return (
    <div class="rests-first">
      <Original caption="ORIGINAL TRACK" work={song} />
      {CHOICES.map(([type, icon, name, line]) => (
        <SheetRow
          key={type}
          icon={icon}
          value={name}
          line={line}
          onClick={() => {
            // A refusal thrown here skips the closing, so the sheet stays open.
            releaseAnotherVersion(id, type);
            closeBottomSheet();
          }}
        />
      ))}
    </div>
  );
}
