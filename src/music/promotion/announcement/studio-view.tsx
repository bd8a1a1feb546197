/*
 * Lets the player edit the shared announcement draft, with a live preview of the poster and a
 * forecast, and then launches it. The inputs write their changes to the draft, and the page
 * follows the draft and the posting mark. While the poster for the post is being drawn, the inputs
 * are disabled and the button has no action. After a launch the player gets the result page, or
 * just a toast if they have moved on.
 */
import { useEffect, useState } from 'preact/hooks';
import { likely } from '../../../common/likely';
import { open, showToast } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { buildTracklistPoster } from '../../../imaging/cards/tracklist-poster';
import { whenPageIsIdle } from '../../../platform/idle';
import { chooseCover } from '../../../shell/making/choose-cover';
import { currentView, goBack, isInApp } from '../../../shell/router/path';
import { Chip } from '../../../ui/chip';
import { Icon } from '../../../ui/icon';
import { TextField } from '../../../ui/text-field';
import { useLive } from '../../../ui/use-live';
import { WorkPage } from '../../../ui/work-page';
import { projectWith } from '../../catalog/find';
import { projectAllTracks } from '../../catalog/tracks';
import { AppSwitches } from '../campaigns/app-switches';
import { energyRow, Forecast } from '../campaigns/forecast';
import { HubButton } from '../campaigns/pieces';
import { ANNOUNCEMENT, checkAnnouncement, launchAlbumAnnouncement, posterFor } from './announce-album';
import {
  type AnnouncementDraft,
  albumCover,
  announcementDraft,
  captionOf,
  coverAtHand,
  posterCover,
  posting,
} from './draft';
import { Poster } from './poster';
import { announcementWorth } from './worth';

interface PartProps {
  draft: AnnouncementDraft;
  project: Project;
}

/** Lets the player prepare an announcement: the poster, the text and the apps. */
export function AnnouncementStudio() {
  const draft = useLive(announcementDraft);
  const isPosting = useLive(posting) !== null;
  const project = draft && projectWith(draft.projectId);
  // The draft is emptied after a launch, and its album may be gone, so there may be nothing to
  // draw.
  if (!project) return null;
  const action = isPosting
    ? { name: 'BUILDING TRACKLIST POSTER…' }
    : {
        name: 'ANNOUNCE THE ALBUM',
        // The launch runs the same check as the obstacle below, so the button and the launch
        // refuse for the same reasons.
        run: () => post(draft),
        obstacle: whyNot(() => checkAnnouncement(draft)),
      };
  return (
    <WorkPage
      title="Album announcement"
      line={<bdi>{project.title}</bdi>}
      cover={posterCover(draft, project)}
      trailing={<HubButton />}
      actions={[{ ...action, isMain: true }]}
    >
      <fieldset disabled={isPosting} class="min-w-0">
        <Preview draft={draft} project={project} />
        <Outlook draft={draft} project={project} />
        <div class="mt-5">
          <TextField
            id="aa-caption"
            label="Caption"
            rows={2}
            longest={200}
            placeholder={captionOf({ ...draft, caption: '' }, project)}
            value={draft.caption}
            onChange={(caption) => announcementDraft.change({ caption })}
          />
          <p class="small mt-2">The full tracklist will appear below it.</p>
        </div>
        <AppSwitches chosen={draft.apps} onChange={(apps) => announcementDraft.change({ apps })} />
      </fieldset>
    </WorkPage>
  );
}

async function post(draft: AnnouncementDraft): Promise<void> {
  // A refusal isn't caught here, so nothing below runs and the draft stays for another attempt.
  // The same goes for null.
  const announcement = await launchAlbumAnnouncement(draft);
  if (!announcement) return;
  // Compares the very object, so a draft that was set meanwhile for another announcement isn't
  // thrown away.
  const isStillOpen = announcementDraft.value === draft;
  if (isStillOpen) announcementDraft.set(null);
  if (isStillOpen && currentView.value === 'announcement-studio' && !isInApp()) {
    // Leaves the studio before the result opens, so going back from the result doesn't lead to a
    // studio without a draft.
    goBack();
    open('showAlbumAnnouncement', { id: announcement.id });
    return;
  }
  // The player may have left the studio while the poster was being drawn.
  showToast('Announcement live', sentence`“${announcement.projectTitle}” is public`, 'success');
}

function Preview({ draft, project }: PartProps) {
  const cover = posterCover(draft, project);
  const poster = usePoster(project, cover);
  // The picture offered by the second button, which is hidden while the poster already uses it. If
  // the album has a cover, the button sets the draft to null, which stands for that cover.
  // Otherwise the artist photo itself must be stored, because null would leave the poster without
  // a picture.
  const ownCover = coverAtHand(project);
  const choose = () =>
    chooseCover(announcementDraft, project.title, (picture) => announcementDraft.change({ cover: picture }));
  return (
    <div class="flex flex-col items-center pt-2">
      <Poster src={poster} class="w-full max-w-[330px]" />
      <div class="mt-4 flex flex-wrap justify-center gap-2">
        <Chip onClick={choose}>
          <Icon name="camera" class="mr-1.5 text-[12px]" />
          Choose a picture
        </Chip>
        {ownCover && ownCover !== cover && (
          <Chip onClick={() => announcementDraft.change({ cover: albumCover(project) ? null : ownCover })}>
            {ownCover === state.avatar ? 'Use artist photo' : 'Use album cover'}
          </Chip>
        )}
      </div>
    </div>
  );
}

const PATIENCE_MS = 300;

/** The poster for the current choices. While a new one is being drawn, the old one stays. */
function usePoster(project: Project, cover: string | null): string | null {
  // Null until the first drawing is done, which shows as an empty tile.
  const [poster, show] = useState<string | null>(null);
  // This is a new object at each drawing of the page, so the effect below compares its text
  // instead. Otherwise the poster would be drawn again after every change, even one to the
  // caption, which isn't on it.
  const sheet = posterFor(project, cover);
  useEffect(() => {
    // A drawing that has begun can't be stopped. This flag keeps a late one from replacing the
    // poster of newer choices.
    let isWanted = true;
    // Show the screen before drawing the poster.
    const callOff = whenPageIsIdle(() => {
      // A failure is only logged. The preview keeps what it showed before, and the player can
      // still announce, as the launch draws its own poster.
      buildTracklistPoster(sheet).then(
        (drawn) => isWanted && show(drawn),
        (fault) => console.warn('The poster was not drawn', fault),
      );
    }, PATIENCE_MS);
    // Runs when the choices change or the page closes. The first call is for a drawing that is
    // still waiting, the flag for one that is under way.
    return () => {
      callOff();
      isWanted = false;
    };
  }, [JSON.stringify(sheet)]);
  return poster;
}

function Outlook({ draft: { apps }, project }: PartProps) {
  // Without an app there are no views to forecast, and checkAnnouncement refuses such a draft too.
  if (apps.length === 0) {
    return <p class="small mt-5 text-center">Choose where to post it.</p>;
  }
  const tracks = projectAllTracks(project);
  // Handed over as a function because chance plays a part in the result. The launch works out its
  // own figures, so they can differ from this forecast.
  const worth = () => announcementWorth(tracks, apps);
  return (
    <div class="card mt-5">
      <Forecast
        rows={[
          ['eye', 'First views', likely(worth, ({ views }) => views)],
          ['bookmark', 'Pre-saves', likely(worth, ({ preSaves }) => preSaves)],
          ['fire', 'Hype', likely(worth, ({ hype }) => hype)],
          ...energyRow(ANNOUNCEMENT.energy),
        ]}
      />
    </div>
  );
}
