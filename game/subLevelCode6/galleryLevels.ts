import { GalleryFrame } from "../scripts/frames/find/GalleryFrame";

export class Level6001 extends GalleryFrame {}
export class Level6002 extends GalleryFrame {}
export class Level6004 extends GalleryFrame {}
