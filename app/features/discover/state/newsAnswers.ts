import { figure, list, model, one, raw, record, text, values } from '#/services/model';

const count = () => figure().or(0);

export class AuthorModel extends model({ id: count(), avatar: text(), name: text(), biography: text() }) {}

/** One size of a picture. */
export class ImageDetailsModel extends model({ url: text(), width: count(), height: count() }) {}

const picture = () => one(() => ImageDetailsModel).bare();

export class FeaturedImageModel extends model({
  type: text(),
  id: count(),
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
  /** Sent back as it came when the article is opened. */
  articleId: raw<number>('article_id').or(0),
  tags: values<unknown[]>().or([]),
  symbols: values<string[]>().or([]),
  author: one(() => AuthorModel).or(new AuthorModel()),
  releaseDate: text('release_date'),
  releaseStamp: figure('release_stamp').or(0),
  updatedDate: text('updated_date'),
  language: text(),
  availableLanguages: values<unknown[]>('available_languages').or([]),
  title: text(),
  permalink: text(),
  url: text(),
  summary: text(),
  longSummary: text('long_summary'),
  firstParagraph: text('first_paragraph'),
  body: list(() => ArticleBodyModel).or([]),
  bodyRaw: text('body_raw'),
  types: values<string[]>().or([]),
  featuredImage: one(() => FeaturedImageModel, 'featured_image').or(new FeaturedImageModel()),
}) {}

export class FullNewsArticlesResponse extends NewsArticlesResponse {}
