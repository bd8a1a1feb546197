import { projects } from '../catalogue';
import { AlbumCard } from '../pieces/cards';
import { PageHead } from '../pieces/page-head';
import { Shelf } from '../pieces/shelf';

export const ProfilePage = () => (
  <>
    <PageHead title="Profile" />
    <Shelf title="Albums">
      {projects().map((album) => (
        <AlbumCard key={album.id} album={album} isLarge />
      ))}
    </Shelf>
  </>
);
