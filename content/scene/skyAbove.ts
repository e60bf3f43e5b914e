import type { Picture } from "../../engine";
import { ABOVE, SHARED } from "../../game/scripts/toolkit/CloseUp";
import { aboveOf } from "../kit/places/parts";

/** What a view that comes down shows above a place in the open. */
export const skyAbove = (place: Picture): Picture | null => aboveOf(place, ABOVE, SHARED);
