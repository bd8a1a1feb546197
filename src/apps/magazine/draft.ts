import { typedOr } from '../../core/blank';
import { inWork } from '../../core/in-work';
import { derived } from '../../core/live';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import type { CoverDesign } from '../../imaging/magazine/draw-cover';
import type { LayoutName } from '../../imaging/magazine/layouts.data';
import type { Typography } from '../../imaging/magazine/typography';
import { publicationOf } from './publications.data';

export const MASTHEADS = ['Top', 'Centre', 'Vertical'] as const;
export const TONES = ['Candid', 'Reflective', 'Playful', 'Defiant', 'Mysterious', 'Visionary'] as const;
export const MOODS = [
  'Triumphant',
  'Intimate',
  'Electric',
  'Rebellious',
  'Dreamy',
  'Nocturnal',
  'Reborn',
] as const;

/** The cover that the player is working on. */
export interface CoverDraft {
  publication: string;
  /** A data URL. Without one, the artist's own picture is used. */
  photo: string | null;
  layout: LayoutName;
  /** Only the photo, without any text. */
  isPlain: boolean;
  /** Null for the magazine's own colour. */
  accent: string | null;
  masthead: (typeof MASTHEADS)[number];
  typography: Typography;
  mood: string;
  headline: string;
  tone: string;
  /** The project that the story is about. Null for none. */
  projectId: number | null;
}

const plain: CoverDraft = {
  publication: '',
  photo: null,
  layout: 'Editorial',
  isPlain: false,
  accent: null,
  masthead: 'Top',
  typography: {},
  mood: MOODS[0],
  headline: '',
  tone: TONES[0],
  projectId: null,
};

/** There is one design for all magazines, and it is never replaced by another one. */
const begun = inWork<CoverDraft>();
export const draft = derived(begun, (cover): CoverDraft => cover ?? plain);

/** The final cover is being drawn. */
export const isPublishing = careerMemory(() => false);

export const changeDraft = (changes: Partial<CoverDraft>): void => begun.set({ ...draft.value, ...changes });

/** Moves the design to another magazine. Everything but the colour stays, because each magazine has its own. */
export function draftFor(publication: string): void {
  if (publication !== draft.value.publication) changeDraft({ publication, accent: null });
}

export const accentOf = ({ accent, publication }: CoverDraft): string =>
  accent || publicationOf(publication).paper;

export const headlineOf = ({ headline }: CoverDraft): string =>
  typedOr(headline, `${state.name || 'Artist'} cover story`);

export const photoOf = ({ photo }: CoverDraft): string => photo || getPlayerPlatformAvatar();

export function designOf(cover: CoverDraft): CoverDesign {
  const { layout, masthead, mood, typography } = cover;
  return {
    publication: publicationOf(cover.publication).name,
    artist: state.name,
    headline: headlineOf(cover),
    accent: accentOf(cover),
    photo: photoOf(cover),
    layout,
    masthead,
    mood,
    typography,
  };
}
