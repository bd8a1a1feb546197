import { open, pickImage } from '../../core/page';
import { fetched } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import { closeModal, showChoices } from '../../shell/overlays/modal';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { ArtworkPicker } from './artwork-picker';
import type { CoverArtRequest } from './cover-art-request';
import { draft, titleOn } from './designer/design';
import { visit } from './designer/visit';

export const openCoverArtMenu = (request: CoverArtRequest): void =>
  showChoices('Cover Art', CoverArtMenu, request);

/** Lets the player choose between a photo, a stock picture and the cover designer. */
function CoverArtMenu(request: CoverArtRequest) {
  const { use, shape } = request;
  const upload = async () => {
    const cover = await pickImage({ shape });
    if (cover) use(cover);
  };
  const take = (path: string) => {
    closeModal();
    use(path);
  };
  const choose = (way: () => unknown) => () => {
    closeModal();
    return way();
  };
  return (
    <div class="text-ink">
      <SheetRow
        icon="wand-magic-sparkles"
        colour="var(--color-violet)"
        value="Design Cover Art"
        line="Canvas editor with text and backgrounds"
        chevron
        onClick={choose(() => designNew(request))}
      />
      {draft.value && (
        <SheetRow
          icon="clock-rotate-left"
          colour="var(--color-violet)"
          value="Continue your last design"
          line={<LastWords />}
          chevron
          onClick={choose(() => design(request, true))}
        />
      )}
      <SheetRow
        icon="image"
        colour="var(--color-app-instapic)"
        value="Upload from Device"
        line="Use a photo or image from your library"
        chevron
        onClick={choose(upload)}
      />
      <SheetRow
        icon="layer-group"
        colour="var(--color-app-cliptok)"
        value="Use Game Asset"
        line="Pick from built-in artwork and images"
        chevron
        onClick={() => showChoices('Game Assets', ArtworkPicker, { use: take })}
      />
      <div class="mt-4">
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </div>
  );
}

/** What is written on the last design, so that the player recognises it. */
const LastWords = () => (
  <bdi class="line-clamp-1">{draft.value?.texts.map(({ text }) => text).join(' · ') || 'No text on it'}</bdi>
);

/** Asks first if the new cover would take the place of a half-made one. */
function designNew(request: CoverArtRequest): unknown {
  const { kept } = draft;
  if (!kept) return design(request);
  const title = titleOn(kept);
  return open('foundDraft', {
    text: title
      ? sentence`“${title}” isn't finished yet. If you start fresh, it's gone.`
      : "Your cover isn't finished yet. If you start fresh, it's gone.",
    resume: () => design(request, true),
    startFresh: () => design(request),
  });
}

async function design(request: CoverArtRequest, goesOn = false): Promise<void> {
  const asked = { ...request };
  visit.set(asked);
  try {
    const { beginDesign } = await fetched(import('./designer/begin'));
    if (visit.value === asked) await beginDesign(asked, goesOn);
  } catch (fault) {
    if (visit.value === asked) visit.set(null);
    throw fault;
  }
}
