import { Label, ref } from "../../engine";
import { TipPopupC } from "../../game/scripts/screens/TipPopupC";
import { icon } from "../kit/icons";
import { thing } from "../scene/thing";
import { text } from "./parts";
import { popup } from "./popupShell";

const hint = text("tipLabel", "", { width: 500, height: 260, size: 42, wrap: true });

export default popup(
	"TipPopupC",
	TipPopupC,
	{ title: "提示", height: 620, settings: { tipLabel: ref(hint, Label) } },
	thing("bulb", icon("light-bulb", 120)).at(0, 130),
	hint.at(0, -100),
);
