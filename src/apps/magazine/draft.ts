import { derived } from '../../core/live';
import { getPlayerPlatformAvatar } from '../../core/player-profile';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { unfinished } from '../../core/unfinished';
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
  /** A data URL; without one the artist's own picture is printed. */
  photo: string | null;
  layout: LayoutName;
  /** The photo alone, with nothing drawn on it. */
  isPlain: boolean;
  /** Without one it is the colour of the magazine. */
  accent: string | null;
  masthead: (typeof MASTHEADS)[number];
  typography: Typography;
  mood: string;
  headline: string;
  tone: string;
  /** What the story is about; nothing in particular for none. */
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

/** One design serves for every magazine, and none is ever thrown away for another. */
const begun = unfinished<CoverDraft>('magazineCover', () => true, { least: plain });
export const draft = derived(begun, (cover): CoverDraft => cover ?? plain);

/** Its cover is being drawn for the newsstand. */
export const isPublishing = careerMemory(() => false);

export const changeDraft = (changes: Partial<CoverDraft>): void => begun.set({ ...draft.value, ...changes });

/** The design stays when the player takes it to another magazine; the colour is the magazine's own. */
export function draftFor(publication: string): void {
  if (publication !== draft.value.publication) changeDraft({ publication, accent: null });
}

export const accentOf = ({ accent, publication }: CoverDraft): string =>
  accent || publicationOf(publication).paper;

export const headlineOf = ({ headline }: CoverDraft): string =>
  headline.trim() || `${state.name || 'Artist'} cover story`;

export const photoOf = ({ photo }: CoverDraft): string => photo || getPlayerPlatformAvatar();

/** What the cover of this draft shows. */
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
