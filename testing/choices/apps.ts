/*
 * Prepares choices for the streaming app, the magazines and the mailbox. Each idea looks up
 * something in the career or in fixed data, returns nothing if it needs a thing that isn't there,
 * and wraps the app's own function in a tap. What is drawn while preparing stays the same for both
 * taps of an impatient player, while a `chance` or `pick` inside the tap is drawn anew each time.
 * Choices without a price must leave the cash alone.
 */
import { changeDraft, draftFor, TONES } from '../../src/apps/magazine/draft';
import { featureIssue, repostIssue } from '../../src/apps/magazine/issues';
import { PUBLICATIONS } from '../../src/apps/magazine/publications.data';
import { COVER_SHOOT, publishIssue } from '../../src/apps/magazine/publish-issue';
import { answerMail, answersTo } from '../../src/apps/mail/answers';
import { contacts, sendArtistEmail } from '../../src/apps/mail/contacts';
import { deleteEmail, deleteEveryEmail, openMail } from '../../src/apps/mail/inbox';
import { selectSoundifyArtistPick } from '../../src/apps/soundify/artist/artist-pick';
import { changeArtistName, changeBio } from '../../src/apps/soundify/artist/change-profile';
import { latestReleases, prepareMyPage } from '../../src/apps/soundify/artist/my-page';
import { PITCH, pitchableSongs, submitPitch } from '../../src/apps/soundify/editorial/pitch';
import { toggleSoundifyPlaylistSaved } from '../../src/apps/soundify/editorial/saved';
import { applyForBadge, restoreHidden, toggleHidden } from '../../src/apps/soundify/for-artists/shown';
import {
  addSong,
  createPlaylist,
  deletePlaylist,
  removeSong,
  songsMissingFrom,
} from '../../src/apps/soundify/playlists/playlists';
import { shownMails } from '../../src/common/mail';
import { chance, pick, whole } from '../../src/core/chance';
import { state } from '../../src/core/state';
import { SOUNDIFY_PLAYLISTS } from '../../src/data/soundify-playlists.data';
import { anyAlbum, type Ideas, songThatIsOut } from './choice';

export const onSoundify: Ideas = {
  'open the artist page': () => ({ tap: prepareMyPage }),
  'pitch a song to the editors': () => {
    const playlist = pick(SOUNDIFY_PLAYLISTS)!;
    // Which songs can be pitched depends on the playlist, so the playlist has to be drawn first.
    const song = pick(pitchableSongs(playlist));
    if (!song) return;
    const tap = () => submitPitch(playlist, song.id, () => {});
    return { on: `${song.title}, ${playlist.name}`, price: PITCH, isOnce: true, tap };
  },
  'save a playlist': () => {
    const { id, name } = pick(SOUNDIFY_PLAYLISTS)!;
    // Not marked `isOnce`, because a second tap takes back the first.
    return { on: name, tap: () => toggleSoundifyPlaylistSaved(id) };
  },
  'make a playlist': () => {
    // Up to five songs from the start of the catalogue; a career without songs makes an empty
    // playlist.
    const songs = state.songs.slice(0, whole(0, 5)).map(({ id }) => id);
    return { tap: () => createPlaylist({ name: '', songs, photo: null }) };
  },
  'change a playlist': () => {
    const list = pick(state.soundifyUserPlaylists);
    if (!list) return;
    const { id, name } = list;
    // Both songs are fixed here, but the action is drawn per tap. A second tap may therefore
    // delete the list that the first one changed, or name the same song again.
    const missing = pick(songsMissingFrom(list));
    const listed = pick(list.songs);
    const tap = () => {
      // With a song to add and one to remove, a tap deletes the list in 20% of cases, adds in 0.8
      // × 0.6 = 48% and removes in the other 32%. If no song is missing, removal gets the whole
      // 80%; if there is nothing to add or remove, the tap does nothing.
      if (chance(0.2)) deletePlaylist(id);
      else if (missing && chance(0.6)) addSong(id, missing.id);
      else if (listed) removeSong(id, listed);
    };
    return { on: name, tap };
  },
  'pin a release': () => ({ tap: () => selectSoundifyArtistPick(pick(latestReleases()) ?? null) }),
  'hide music, or show it again': () => {
    // Either may be undefined, so each is tested in the tap. Being drawn outside, they are the
    // same for a second tap, which toggles them back.
    const [song, album] = [songThatIsOut(), anyAlbum()];
    const tap = () => {
      if (song) toggleHidden('soundifyRemovedSongs', song.id);
      if (album) toggleHidden('soundifyRemovedAlbums', album.id);
      if (chance(0.5)) restoreHidden();
    };
    return { tap };
  },
  'apply for the badge': () => ({ tap: applyForBadge }),
  'take another name': () => {
    const name = pick(['Ida Marlow', 'Marlow', 'Ида Марлоу', 'Ida & the Tides']);
    return chance(0.2) && { on: name, tap: () => changeArtistName(name!) };
  },
  'write a biography': () => ({ tap: () => changeBio(pick(['', 'Born by the sea.'])!) }),
};

export const inTheMagazines: Ideas = {
  'publish a cover': () => {
    const { id, name } = pick(PUBLICATIONS);
    // The draft for this magazine has to be there before it is changed. `publishIssue` is given
    // only a source for the picture, so tone and album must reach it through the draft.
    draftFor(id);
    changeDraft({ tone: pick(TONES), projectId: anyAlbum()?.id ?? null });
    const tap = () => publishIssue(async () => 'data:image/jpeg;base64,');
    return { on: name, price: COVER_SHOOT, isOnce: true, tap };
  },
  'show an old cover again': () => {
    const issue = pick(state.magazineIssues);
    return issue && { on: issue.publication, tap: () => repostIssue(issue.id) };
  },
  'feature a cover': () => {
    const issue = pick(state.magazineIssues);
    return issue && { on: issue.publication, tap: () => featureIssue(issue.id) };
  },
};

export const inTheMail: Ideas = {
  'write to an artist': () => {
    const contact = pick(contacts());
    // The kind of mail is drawn in the tap, so two taps may send two different ones.
    return (
      contact && { on: contact.name, tap: () => sendArtistEmail(contact.name, pick(['checkin', 'collab'])) }
    );
  },
  'answer a mail': () => {
    // Mails that can't be answered are left out first; otherwise the draw would often end with no
    // answer to give.
    const mail = pick(shownMails().filter((mail) => answersTo(mail).length > 0));
    const answer = mail && pick(answersTo(mail));
    if (!mail || !answer) return;
    // Only accepting a feature request pays. An offer of 800 makes -800 due, so cash must rise by
    // 800 once; any other answer, or a mail without an offer, must leave it as it was.
    const offer = mail.type === 'feature_request' && answer.name === 'Accept Deal' ? mail.data?.offer : 0;
    return { on: mail.subject, pays: offer || 0, isOnce: true, tap: () => answerMail(mail.id, answer) };
  },
  'read a mail': () => {
    const mail = pick(shownMails());
    return mail && { on: mail.subject, tap: () => openMail(mail.id) };
  },
  'tidy the inbox': () => {
    const mail = pick(shownMails());
    // About one tap in ten empties the whole inbox. A second tap may then ask for a mail that is
    // already gone.
    return mail && { tap: () => (chance(0.1) ? deleteEveryEmail() : deleteEmail(mail.id)) };
  },
};
