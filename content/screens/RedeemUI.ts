import { call, EditBox, Label, ref } from "../../engine";
import { RedeemUI } from "../../game/UIPrefabs/RedeemUI";
import { icon } from "../kit/icons";
import { panel, slot } from "../kit/ui";
import { group, Thing, thing } from "../scene/thing";
import { anywhere, anywhereNote } from "./anywhere";
import { button, text } from "./parts";
import { popup, veil } from "./popupShell";

const WHAT = "请输入兑换码";
const code = text("code", WHAT, { width: 440, height: 60, size: 38 });
const typed = call("", RedeemUI, "getInputRedeemCode");
const field = thing("EditBox", slot(500, 110))
	.with(EditBox, {
		label: ref(code, Label),
		placeholder: WHAT,
		changeHandlers: [typed],
		endHandlers: [typed],
	})
	.holding(code);

const got = text("label", "", { width: 500, height: 120, size: 40, wrap: true }).at(0, -70);
const prize = new Thing("getMask")
	.fillsScreen()
	.hidden()
	.holding(
		veil(),
		group("shown", thing("ground", panel(600, 400)), thing("icon", icon("party-popper", 150)).at(0, 80), got),
		anywhereNote().at(0, -280),
		anywhere("mask", call("", RedeemUI, "hideView")),
	);

export default popup(
	"RedeemUI",
	RedeemUI,
	{
		title: "兑换码",
		height: 520,
		settings: { getMask: ref(prize), getLabel: ref(got, Label) },
		beside: [prize],
	},
	field.at(0, 30),
	button("dui_huan_4", "兑换", call("", RedeemUI, "clickRedeem"), { height: 110, size: 44 }).at(0, -130),
);
