import { getFormattedDate, RECEIVED_DATE_FORMAT } from '#/localization/dates';

const dated = (name: string, ending: string) =>
  `${name}_${getFormattedDate(new Date(), RECEIVED_DATE_FORMAT)}.${ending}`;

/** What a picture is called that is made or picked today for one of these questions. */
export const FileNames = Object.freeze({
  get 'applicant.primary.document.signature.image'() {
    return dated('digital-signature', 'png');
  },
  get 'applicant.primary.document.id.photo-id.front.image'() {
    return dated('photo-id-front', 'jpg');
  },
  get 'applicant.primary.document.id.photo-id.back.image'() {
    return dated('photo-id-back', 'jpg');
  },
  get 'applicant.primary.document.id.social-security-card.image'() {
    return dated('general', 'jpg');
  },
});
