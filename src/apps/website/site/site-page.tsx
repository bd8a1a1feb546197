/*
 * Puts the public site together from top to bottom: toolbar, hero, figures, the chosen sections
 * and a footer. SitePage reads the career once through siteNow and passes the result down, so the
 * parts agree on names, songs and totals. Fans, buzz and the week come straight from the state.
 * The same page serves a draft and a launched site; just the badge in the toolbar differs.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { state } from '../../../core/state';
import { inSense, textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { way } from '../way';
import { Portrait } from './mini-site';
import { About, Albums, Label, Latest, Merch, Music, Skills, Videos } from './sections';
import { type Site, siteNow } from './site';
import css from './site.module.css';

/** The whole site, as its visitors see it. Only the way back to its studio acts on a tap. */
export function SitePage() {
  const site = siteNow();
  const { record, songs, name, domain } = site;
  // A section that is missing from the record counts as switched off. Music needs its own check
  // for songs, because unlike Albums, Merch and Videos it would draw its heading over an empty
  // list.
  const { sections } = record;
  return (
    <div id="aws-root" class={css.site}>
      <Toolbar site={site} />
      <Hero site={site} />
      <Figures site={site} />
      {songs[0] && <Latest song={songs[0]} />}
      {sections.music && songs.length > 0 && <Music site={site} />}
      {sections.albums && <Albums site={site} />}
      {sections.merch && <Merch site={site} />}
      {sections.videos && <Videos site={site} />}
      {sections.skills && <Skills />}
      {record.bio && <About site={site} />}
      {sections.label && site.label && <Label label={site.label} />}
      <footer class={css.footer}>
        <b dir="auto">{name}</b>
        <span>
          © Wk{state.week || 1} · <bdi>{domain}</bdi>
        </span>
      </footer>
    </div>
  );
}

/**
 * The entries for albums and merch need both the switch and something to show, which matches when
 * those sections appear further down. The artist is called by the first word of the name: "Blue
 * Harbor" becomes "Blue".
 */
function Toolbar({ site: { record, domain, name, albums, merch } }: { site: Site }) {
  const { launched, sections } = record;
  return (
    <header class={css.bars}>
      <div class={`bar-text ${css.toolbar}`}>
        <button type="button" class={css.edit} onClick={() => way.goToTab('home')}>
          <Icon name="arrow-left" /> Edit
        </button>
        <span class={`truncate ${css.address}`}>
          🔒 <bdi>{domain}</bdi>
        </span>
        <b class={launched ? css.live : css.draft}>
          {launched ? `🟢 ${inSense('LIVE', 'a website')}` : '⚪ DRAFT'}
        </b>
      </div>
      <p class={`bar-text ${css.nav}`}>
        <b dir="auto">{name.split(/\s/)[0]}</b>
        <span>Music</span>
        {sections.albums && albums.length > 0 && <span>Albums</span>}
        {sections.merch && merch.length > 0 && <span>Merch</span>}
        <span>About</span>
      </p>
    </header>
  );
}

/**
 * The size of the name comes from nameSize: 28 if it has 12 characters in a row without a space,
 * otherwise 34 if it is longer than 18 characters, otherwise 44. "Blue Harbor" has 11 and gets 44.
 */
function Hero({ site }: { site: Site }) {
  const { name, genre, listeners, labelName, record } = site;
  // Announcements are kept oldest first, so this is the oldest one. The others aren't shown here,
  // and with an empty list the line is left out.
  const [pinned] = record.announcements;
  return (
    <section class={css.hero}>
      <Portrait />
      {pinned && (
        <p dir="auto" class={css.pinned}>
          {pinned}
        </p>
      )}
      <h1 dir="auto" class={css.name} style={{ fontSize: textSize(nameSize(name)) }}>
        {name}
      </h1>
      <p class={css.overline}>{genre}</p>
      <p class={css.reach}>
        {sentence`${formatCompact(state.fans)} fans · ${formatCompact(listeners)} monthly listeners`}
      </p>
      <p class={css.pills}>
        <span>▶ Play Latest</span>
        <span>
          🏷 <bdi>{textOrName(labelName)}</bdi>
        </span>
      </p>
    </section>
  );
}

/** One long word decides as much as a long name. */
const nameSize = (name: string): number => (/\S{12}/.test(name) ? 28 : [...name].length > 18 ? 34 : 44);

/**
 * Streams are the sum over all released songs, worked out by siteNow. The other three are read
 * from the state as they stand.
 */
const Figures = ({ site: { streams } }: { site: Site }) => (
  <dl class={css.figures}>
    {[
      ['Streams', streams],
      ['Fans', state.fans],
      ['Buzz', state.buzz],
      ['Chirp', state.chirpFollowers],
    ].map(([name, amount]) => (
      <div key={name}>
        <dt>{name}</dt>
        <dd>{formatCompact(count(amount))}</dd>
      </div>
    ))}
  </dl>
);
