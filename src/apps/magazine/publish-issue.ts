/*
 * Turns the current draft into a printed issue. First the price is checked and the success worked
 * out, then the picture is drawn, and only after that are the energy, the rewards, the stored
 * issue and the announcements written to the state. Everything from the payment on runs without a
 * pause, so a failed drawing leaves the career uncharged. At the end the draft loses its story,
 * the game is saved and a screen is opened.
 */
import { addPostToFeed } from '../../common/posts';
import { checkPrice, type Price, pay } from '../../common/price';
import { formatCompact } from '../../core/format';
import { nextId, sameId } from '../../core/ids';
import { open, saveGame, showToast, updateUI } from '../../core/page';
import type { MagazineIssue } from '../../core/record/press';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { forThisCareer } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import type { CoverDesign } from '../../imaging/magazine/draw-cover';
import { renderCover } from '../../imaging/magazine/render-cover';
import { adviceOn } from '../../platform/hidden-drawings';
import { type CoverSuccess, coverSuccess } from './cover-success';
import {
  accentOf,
  type CoverDraft,
  changeDraft,
  designOf,
  draft,
  headlineOf,
  isPublishing,
  photoOf,
} from './draft';
import { type Publication, publicationOf } from './publications.data';

/** The energy that a photo shoot for a cover costs. */
export const COVER_SHOOT = {
  energy: 20,
  tooTired: ['Exhausted', 'You need 20 energy.'],
} satisfies Price;

/** Publishes the designed cover. The game charges and announces nothing until the picture has been drawn. */
export async function publishIssue(render: (design: CoverDesign) => Promise<string> = renderCover) {
  // There is no await between this check and the setting of the flag, so two quick taps can't
  // start two drawings.
  if (isPublishing.value) return;
  // Read once, and used for the picture, the issue and the choice of the last screen.
  const cover = draft.value;
  const publication = publicationOf(cover.publication);
  // Throws a refusal if the energy is short, before any work is done. It charges nothing, which is
  // left to pay.
  checkPrice(COVER_SHOOT);
  refuseUnread();
  // Worked out before the drawing, so the figures rest on the state at the moment of the tap.
  const success = coverSuccess(publication.multi);
  let picture = photoOf(cover);
  if (!cover.isPlain) {
    isPublishing.set(true);
    try {
      picture = await forThisCareer(drawn(render(designOf(cover))));
    } finally {
      // Has to happen after a failure too. Otherwise the check at the top would turn away every
      // further attempt.
      isPublishing.set(false);
    }
    // The player may have used up their energy while the picture was being drawn.
    checkPrice(COVER_SHOOT);
  }

  const issue = issueOf(cover, publication, success, picture);
  pay(COVER_SHOOT);
  state.fans += success.fansGained;
  state.buzz += Math.floor(success.hype / 25);
  // A plain comparison is enough, because issueOf took this id from the project itself. With null
  // no project is found and only the artist gains.
  const project = state.projects.find(({ id }) => id === issue.projectId);
  if (project) {
    project.promoHype += success.hype;
    project.albumSocialDemand += Math.floor(success.reach * 0.012);
  }
  // New issues go to the front. The newsstand relies on this order to find the latest cover of a
  // magazine, and the hub to show the latest of all when none is featured.
  state.magazineIssues.unshift(issue);
  state.magazineCovers += 1;
  announce(issue);
  // The design is kept for the next cover, but the story isn't.
  changeDraft({ headline: '', projectId: null });
  // The phone may show something else by now. Then no screen is redrawn, which would save the career.
  saveGame();
  updateUI();
  showToast(
    'Cover Published',
    sentence`${publication.name} reached ${formatCompact(issue.reach)} readers · +${formatCompact(issue.fansGained)} fans.`,
    'success',
  );
  // Uses the draft read at the start. A plain photo leads back to the hub, a designed cover to its
  // own issue page.
  if (cover.isPlain) open('openMagazineHub');
  else open('openMagazineIssue', { id: issue.id });
}

/**
 * Turns a failed drawing into a refusal with a message for the player, and logs the cause. The
 * await inside the try is needed, since a promise returned directly would reject past the catch.
 */
async function drawn(picture: Promise<string>): Promise<string> {
  try {
    return await picture;
  } catch (fault) {
    console.warn('The magazine cover was not drawn', fault);
    throw new Refusal('Cover Not Printed', adviceOn(fault, "You haven't been charged. Please try again."));
  }
}

function issueOf(
  cover: CoverDraft,
  publication: Publication,
  { score, reach, fansGained }: CoverSuccess,
  picture: string,
): MagazineIssue {
  // Made before the object because the key of the picture contains it too.
  const id = `mag_${nextId()}`;
  // Gives undefined if the draft has no project or the project is gone, and the issue then stores
  // null for id and title. The title is stored with the issue, so the issue page needs no project.
  const project = state.projects.find((each) => sameId(each.id, cover.projectId));
  return {
    id,
    publication: publication.name,
    headline: headlineOf(cover),
    tone: cover.tone,
    layout: cover.layout,
    // A missing masthead marks the issue as a plain photo.
    ...(!cover.isPlain && { accent: accentOf(cover), masthead: cover.masthead, mood: cover.mood }),
    projectId: project?.id ?? null,
    projectTitle: project?.title ?? null,
    cover: picture,
    mediaKey: `magazine_${id}`,
    week: state.week,
    score,
    reach,
    fansGained,
    reposts: 0,
  };
}

/** Announces the cover in three apps. All of them share one stored copy of the picture. */
function announce({ publication, headline, projectTitle, cover, mediaKey, reach }: MagazineIssue): void {
  const caption = projectTitle
    ? sentence`${state.name} covers ${publication}: “${headline}” — talking about ${projectTitle}.`
    : sentence`${state.name} covers ${publication}: “${headline}”.`;
  const picture = { postImg: cover, mediaKey };
  // The player's own post can be missing if they have turned automatic posts off, but the one from
  // the press still appears.
  addPostToFeed(state.name, caption, picture);
  addPostToFeed('Pop Zone', `${state.name} lands the new cover of ${publication}.`, picture);

  // Derives the social figures from the readers of the issue, rounded down. For 13,933 readers a
  // share of 0.07 gives 975 likes, and 0.62 gives 8,638 views.
  const part = (share: number) => Math.floor(reach * share);
  const author = { user: state.name, pfp: state.avatar };
  state.instapicPosts.unshift({
    id: `maginsta_${nextId()}`,
    ...author,
    img: cover,
    mediaKey,
    caption,
    byGame: true,
    likes: part(0.07),
    views: reach,
    comments: part(0.004),
    saves: part(0.011),
    reach,
    week: state.week,
    isPlayer: true,
  });
  state.tiktokVideos.unshift({
    id: `magclip_${nextId()}`,
    ...author,
    caption: `Behind the cover · ${publication}`,
    cover,
    mediaKey,
    views: part(0.62),
    likes: part(0.065),
    comments: part(0.004),
    shares: part(0.01),
    releasedWeek: state.week,
    concept: 'Magazine cover reveal',
    duration: 18,
  });
}
