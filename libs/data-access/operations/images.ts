import { graphql } from '../generated';

export const IMAGE_FRAGMENT = graphql(`
  fragment ImageFields on Image {
    uuid
    uri
    caption
    attribution
    createdBy
    createdByUsername
    createdOn
    ugc {
      id
    }
    isPrimary
    isLegacy
    isContributor
  }
`);

/** Where to send a picture, and where everybody can read it then. */
export const GENERATE_SIGNED_UPLOAD_URL = graphql(`
  mutation GenerateSignedUploadUrl($filePrivacy: FilePrivacy!, $imageType: String!) {
    generateSignedUploadUrl(filePrivacy: $filePrivacy, imageType: $imageType) {
      signedUrl
      publicUrl
    }
  }
`);

// Features know the other two by their generated names, which the index has from there.
export const RemoveImageDocument = graphql(`
  mutation RemoveImage($uuid: ID!) {
    removeImage(uuid: $uuid) {
      uuid
    }
  }
`);

export const UpdateImageDocument = graphql(`
  mutation UpdateImage($uuid: ID!, $caption: String) {
    updateImage(uuid: $uuid, caption: $caption) {
      uuid
      caption
    }
  }
`);
