import { PageHead } from '../pieces/page-head';

export const SongPage = () => <PageHead title="Now Playing" />;
