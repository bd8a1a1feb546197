/*
 * The sheet in which the player confirms a deluxe edition or a reissue. It receives only the kind
 * and the album's id, finds the album itself and takes its wording from `TOOLS`. Creating the
 * edition, along with its refusals, is left to `extendAlbum`.
 */
import { formatMoney } from '../../../core/format';
import { projectWith } from '../../../music/catalog/find';
import type { EditionKind } from '../../../music/editions/edition';
import { closeBottomSheet, openSheetUnder } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { extendAlbum, extensionPrice } from './extended';
import { Original } from './original';

/**
 * Typed over all of `EditionKind`, so a new kind doesn't compile until it has its words here.
 */
const TOOLS: Record<EditionKind, { title: string; text: string; button: string }> = {
  deluxe: {
    title: 'Create Deluxe Edition',
    text: 'Create an unreleased deluxe project linked to the original album, ready for new bonus tracks.',
    button: 'CREATE DELUXE',
  },
  reissue: {
    title: 'Create Reissue',
    text: 'Re-release the album with one or two new tracks and a fresh single rollout.',
    button: 'CREATE REISSUE',
  },
};

export const openEditionTool = (kind: EditionKind, id: number): void =>
  openSheetUnder('CAREER EVOLUTION', TOOLS[kind].title, EditionTool, { kind, id });

function EditionTool({ kind, id }: { kind: EditionKind; id: number }) {
  const album = projectWith(id);
  if (!album) return null;
  const { text, button } = TOOLS[kind];
  const create = () => {
    // This throws if the cash is short or the edition exists already. The sheet is then not
    // closed, because the next line isn't reached.
    extendAlbum(kind, id);
    closeBottomSheet();
  };
  // A price may leave out `cash`, in which case the setup cost reads as zero.
  return (
    <div class="rests-first text-center">
      <Original caption="ORIGINAL ALBUM" work={album} />
      <p class="mx-auto mt-2.5 max-w-[300px] text-balance text-ink-2">{text}</p>
      <dl class="mt-4 mb-3 flex items-baseline justify-between rounded-tile bg-riser px-3.5 py-3">
        <dt class="small">Setup cost</dt>
        <dd class="figure text-[17px]">{formatMoney(extensionPrice(kind).cash ?? 0)}</dd>
      </dl>
      <MainButton onClick={create}>{button}</MainButton>
    </div>
  );
}
