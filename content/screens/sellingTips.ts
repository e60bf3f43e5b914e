/*
 * Builds a popup whose script gets references to a notice, a hint, a scrolling list and two
 * buttons. The script's class is a parameter, so several popups can share this layout. Buttons
 * call the script's methods by name.
 */
import {
	type ComponentClass,
	call,
	Label,
	type MethodName,
	ref,
	ScrollView,
	type Settings,
} from "../../engine";
import type { SellingTipPopup } from "../../game/scripts/screens/TipPopupAB";
import { icon } from "../kit/icons";
import { slot } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { button, row, scrolling, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const WIDTH = 500;

/** The popup that sells a hint and then the whole list of steps. */
export function sellingTips<C extends SellingTipPopup>(name: string, type: ComponentClass<C>): Thing {
	// The parameter's type lets only members of the base class through; the cast is needed because
	// `C` is still open here.
	const press = (method: keyof SellingTipPopup) => call("", type, method as MethodName<C>);
	// A function, so that `videoSign` is called anew for each button.
	const size = () => ({ width: 270, height: 104, size: 38, sign: videoSign("ad", 40).at(-95, 4) });
	const hint = text("tipLabel", "", { width: WIDTH - 40, height: 200, size: 38, wrap: true });
	const list = text("answerLabel", "", {
		width: WIDTH - 40,
		size: 32,
		wrap: true,
		grow: true,
		shrink: false,
		align: "left",
	});
	// Hung by its top edge, 5 below the view's top at 220, so a longer text grows downwards.
	const scroll = scrolling("answerScrollView", WIDTH, 440, list.anchor(0.5, 1).at(0, 215));
	const settings: Settings<SellingTipPopup> = {
		tipBtnNode: ref("tipBtn"),
		answerBtnNode: ref("answerBtn"),
		noTipNode: ref("noTip"),
		tipNode: ref("tip"),
		tipLabel: ref(hint, Label),
		answerScrollView: ref(scroll, ScrollView),
		answerLabel: ref(list, Label),
	};
	// The answer's ground reaches from 210 down to -270 and the buttons from -148 to -252, so they
	// overlap wherever both are shown.
	return popup(
		name,
		type,
		{ title: "提示", width: 660, height: 720, settings: settings as Settings<C> },
		text("noTip", "观看视频可获得提示", { width: WIDTH, size: 38, color: "#8a5a34" })
			.at(0, 0)
			.holding(thing("bulb", icon("light-bulb", 130)).at(0, 130)),
		thing("tip", slot(WIDTH, 250)).at(0, 80).holding(hint),
		new Thing("answer").at(0, -30).holding(thing("ground", slot(WIDTH + 40, 480)), scroll),
		row(
			"buttons",
			button("tipBtn", "查看提示", press("clickTipBtn"), size()),
			button("answerBtn", "获取答案", press("clickAnswerBtn"), { ...size(), look: "green" }),
		).at(0, -200),
	);
}
