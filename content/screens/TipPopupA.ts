import { TipPopupA } from "../../game/scripts/screens/TipPopupAB";
import { sellingTips } from "./sellingTips";

export default sellingTips("TipPopupA", TipPopupA);
