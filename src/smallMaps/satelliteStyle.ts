/** Small maps always show the land from above, whatever the user chose for the large one. */
export const SATELLITE_STYLE = 'mapbox://styles/mapbox/satellite-streets-v12';
