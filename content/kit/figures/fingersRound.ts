import type { Markup } from "../shapes";
import { bodySkin, type SkinColor, skinOf } from "./colors";
import { drawGrip } from "./hands";

/** Four fingers round an edge or a handle, as figures have them: for a hand that a picture shows without its owner. They point down from (0, 0). */
export const fingersRound = (skin: SkinColor = "fair"): Markup => drawGrip(bodySkin(skinOf(skin)[0]));
