export const samplePicture =
  'data:image/svg+xml,%3Csvg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60"%3E%3Crect width="60" height="60" fill="%239FDBC5"/%3E%3Cpath d="M0 40q15-12 30 0t30 0v20H0z" fill="%2300ADCA"/%3E%3C/svg%3E';
