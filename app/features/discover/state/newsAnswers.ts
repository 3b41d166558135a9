import { list, model, one, raw, record, values } from '#/services/model';

const text = () => raw<string>().or('');
const figure = () => raw<number>().or(0);

export class AuthorModel extends model({ id: figure(), avatar: text(), name: text(), biography: text() }) {}

/** One size of a picture. */
export class ImageDetailsModel extends model({ url: text(), width: figure(), height: figure() }) {}

const picture = () => one(() => ImageDetailsModel).bare();

export class FeaturedImageModel extends model({
  type: text(),
  id: figure(),
  copyright: text(),
  description: text(),
  main_image: picture(),
  rectangle_crop: picture(),
  square_crop: picture(),
  originalImage: picture(),
}) {
  get getMainImage() {
    return this.main_image ?? new ImageDetailsModel();
  }
  get getRectangleCrop() {
    return this.rectangle_crop ?? new ImageDetailsModel();
  }
  get getSquareCrop() {
    return this.square_crop ?? new ImageDetailsModel();
  }
  get getOriginalImage() {
    return this.originalImage ?? new ImageDetailsModel();
  }
  /** The address of the picture to show small. */
  get thumbnail() {
    return this.getSquareCrop.getUrl || this.getRectangleCrop.getUrl;
  }
}

/** A paragraph; `data` says what stands in place of each "{name}" in it. */
export class ArticleBodyModel extends model({
  type: text(),
  body: text(),
  data: record<Readonly<Record<string, { value?: string } | null>>>().or({}),
}) {}

/** An article, in the list of the news and by itself. */
export class NewsArticlesResponse extends model({
  articleId: raw<number>('article_id').or(0),
  tags: values<unknown[]>().or([]),
  symbols: values<string[]>().or([]),
  author: one(() => AuthorModel).or(new AuthorModel()),
  releaseDate: raw<string>('release_date').or(''),
  releaseStamp: raw<number>('release_stamp').or(0),
  updatedDate: raw<string>('updated_date').or(''),
  language: text(),
  availableLanguages: values<unknown[]>('available_languages').or([]),
  title: text(),
  permalink: text(),
  url: text(),
  summary: text(),
  longSummary: raw<string>('long_summary').or(''),
  firstParagraph: raw<string>('first_paragraph').or(''),
  body: list(() => ArticleBodyModel).or([]),
  bodyRaw: raw<string>('body_raw').or(''),
  types: values<string[]>().or([]),
  featuredImage: one(() => FeaturedImageModel, 'featured_image').or(new FeaturedImageModel()),
}) {}

export class FullNewsArticlesResponse extends NewsArticlesResponse {}
