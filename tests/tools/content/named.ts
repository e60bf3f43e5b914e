import { iconBody } from "../../../content/kit/icons";

/** Read while this module starts, as content modules do. */
export const bodyAtStart = iconBody("teapot");
export const mirrored = "backhand-index-pointing-right";
