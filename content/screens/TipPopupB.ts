import { TipPopupB } from "../../game/scripts/screens/TipPopupAB";
import { sellingTips } from "./sellingTips";

export default sellingTips("TipPopupB", TipPopupB);
