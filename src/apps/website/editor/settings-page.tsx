/*
 * Lets the player edit the bio, the domain and the announcements, below a read-only list of career
 * facts. The typed texts live together in one local draft. The bio and the domain reach the site
 * record only through the save button, whereas pinning or removing an announcement changes the
 * record at once.
 */
import { useState } from 'preact/hooks';
import { typedOr } from '../../../core/blank';
import { formatCompact, formatMoney } from '../../../core/format';
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { FactList } from '../../../ui/fact-list';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { FIELD, TextField } from '../../../ui/text-field';
import { changeSite, pinAnnouncement, removeAnnouncement } from '../publishing';
import { defaultDomain, siteNow } from '../site/site';
import { way } from '../way';
import css from '../website.module.css';

/** What is typed here only counts once it is saved. */
export function SettingsPage() {
  const { record } = siteNow();
  const { bio, customDomain } = record;
  // The record fills the draft only on the first render. Later changes to the record, such as a
  // new pin, therefore do not overwrite what is being typed.
  const [typed, setTyped] = useState({ bio, customDomain, announcement: '' });
  // Merges one field into the newest draft, so the other two survive and quick calls in a row do
  // not undo each other.
  const type = (text: Partial<typeof typed>) => setTyped((before) => ({ ...before, ...text }));
  const save = () => {
    // The bio is stored exactly as typed, but the domain passes through typedOr first. An
    // announcement that is typed but not pinned is not stored here.
    changeSite({ bio: typed.bio, customDomain: typedOr(typed.customDomain) });
    showToast('✅ Saved!', 'Settings updated');
    way.goToTab('home');
  };
  // The placeholder is the stored domain or else the default one, so clearing the field still
  // shows an address before anything is saved.
  return (
    <>
      <ScreenHeader title="⚙️ Settings" />
      <div class="px-edge pb-4">
        <CareerInfo />
        <SectionTitle title="Artist Bio" />
        <TextField
          id="ws-bio"
          label="Your story, as visitors read it"
          placeholder="Write your story... What makes you different as an artist?"
          rows={5}
          longest={null}
          value={typed.bio}
          onChange={(text) => type({ bio: text })}
        />
        <SectionTitle title="Custom Domain" />
        <label class={css.domain}>
          <span aria-hidden="true">🌐</span>
          <input
            id="ws-domain"
            type="text"
            dir="auto"
            aria-label="Custom Domain"
            autocapitalize="none"
            autocomplete="off"
            spellcheck={false}
            placeholder={record.customDomain || defaultDomain()}
            value={typed.customDomain}
            onInput={({ currentTarget }) => type({ customDomain: currentTarget.value })}
          />
        </label>
        <Announcements
          pinned={record.announcements}
          text={typed.announcement}
          write={(announcement) => type({ announcement })}
        />
        <div class="mt-6">
          <MainButton onClick={save}>Save Settings</MainButton>
        </div>
      </div>
    </>
  );
}

interface AnnouncementsProps {
  /**
   * The stored list, not a draft. The place of a text in it is what removeAnnouncement expects.
   */
  pinned: readonly string[];
  /** What the player is typing. */
  text: string;
  /**
   * Replaces the draft, which is held by the settings page.
   */
  write: (text: string) => void;
}

function Announcements({ pinned, text, write }: AnnouncementsProps) {
  // Takes effect without the save button. pinAnnouncement ignores text that typedOr leaves empty,
  // and the field is cleared in either case.
  const pin = () => {
    pinAnnouncement(text);
    write('');
  };
  // With Hi, Yo, Hi pinned, the keys are Hi 1, Yo 0 and Hi 0. Removing the first leaves the other
  // two keys as they were, so their rows stay in place, which a key made from the place alone
  // would not achieve. Removal goes by place, so only one of two equal texts disappears.
  return (
    <>
      <SectionTitle title="Pinned Announcement" />
      <p class="small mb-2">Shows as a banner at the top of your site hero.</p>
      {pinned.map((words, place) => (
        // With how many equal rows follow, so that a double tap tells them apart.
        <p
          key={`${words} ${pinned.slice(place + 1).filter((each) => each === words).length}`}
          class={css.announcement}
        >
          <span>
            📢 <bdi>{words}</bdi>
          </span>
          <button
            type="button"
            aria-label={sentence`Remove “${words}”`}
            onClick={() => removeAnnouncement(place)}
          >
            <Icon name="xmark" />
          </button>
        </p>
      ))}
      <form
        class="flex items-end gap-2"
        onSubmit={(event) => {
          // Without this the browser would submit the form itself and reload the page. Using a
          // form lets the Enter key pin as well as the button.
          event.preventDefault();
          pin();
        }}
      >
        <input
          id="ws-announcement"
          type="text"
          dir="auto"
          aria-label="New announcement"
          placeholder="e.g. New album dropping Friday 🔥"
          class={FIELD}
          value={text}
          onInput={({ currentTarget }) => write(currentTarget.value)}
        />
        <button type="submit" aria-label="Pin announcement" class={css.add}>
          <Icon name="plus" />
        </button>
      </form>
    </>
  );
}

/**
 * Takes most facts straight from the career, but the listeners and the label name from siteNow,
 * which has them ready to show.
 */
function CareerInfo() {
  const { name, genre, fans, buzz, netWorth, week } = state;
  const { listeners, labelName } = siteNow();
  // An empty name or genre becomes a dash, and a week of 0 or none is shown as week 1.
  return (
    <>
      <SectionTitle title="Your Career Info" />
      <p class="small mb-2">Pulled automatically from your game — always up to date.</p>
      <FactList
        facts={[
          ['🎤 Artist Name', name || '—'],
          ['🎵 Genre', genre || '—'],
          ['❤️ Fans', formatCompact(fans)],
          ['🔥 Buzz', formatCompact(buzz)],
          ['🎧 Monthly Listeners', formatCompact(listeners)],
          ['💵 Net Worth', formatMoney(netWorth)],
          ['🏷 Label', labelName],
          ['📅 Career Week', sentence`Week ${week || 1}`],
        ]}
      />
    </>
  );
}
