import { GalleryFrame } from "../scripts/frames/GalleryFrame";

export class Level6001 extends GalleryFrame {}
