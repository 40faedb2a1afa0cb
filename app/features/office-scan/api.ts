import { Api, path, type Envelope, type Token } from '@/core/backend/api';

const ApiEndpoint = {
  GET_BUILDING_RADIUS: '/ert/config/radius',
  GET_BUILDING_LOCATION: (id: string) => path`/ert/building/${id}/location`,
};

/** How near to a building one has to be, in metres, and whether that matters at all. */
export interface BuildingRadius {
  radius?: number;
  enable?: boolean;
}

export interface BuildingLocation {
  latitude?: number | string;
  longitude?: number | string;
}

export const getBuildingRadius = (token: Token) =>
  Api<Envelope<BuildingRadius>>(ApiEndpoint.GET_BUILDING_RADIUS, 'GET', token);

export const getBuildingLocation = (token: Token, id: string) =>
  Api<Envelope<BuildingLocation>>(ApiEndpoint.GET_BUILDING_LOCATION(id), 'GET', token);
