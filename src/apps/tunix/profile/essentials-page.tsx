import { PageHead } from '../pieces/page-head';

export const EssentialsPage = () => <PageHead title="Essential Albums" />;
