import { Button, type ComponentClass, call, type MethodName, ref } from "../../engine";
import type { HostRewardPopup } from "../../game/scripts/screens/HostRewardPopup";
import { icon } from "../kit/icons";
import { roundButton } from "../kit/ui";
import { type Thing, thing } from "../scene/thing";

/** The icons of popups that some hosts add: their side bar's reward, and a shortcut on the desktop. */
export const hostRewards = {
	settings: { icn_reward: ref("icn_reward"), icn_rewardBy: ref("icn_rewardBy"), tianjia: ref("tianjia") },

	nodes<C extends HostRewardPopup>(type: ComponentClass<C>, x: number, y: number): Thing[] {
		const made = (name: string, sign: Thing, method: string) =>
			thing(name, roundButton(92))
				.at(x, y)
				.with(Button, { handlers: [call("", type, method as MethodName<C>)] })
				.holding(sign.at(0, 4))
				.hidden();
		return [
			made("icn_reward", thing("icon", icon("wrapped-gift", 56)), "clickRewardBtn"),
			made("icn_rewardBy", thing("icon", icon("wrapped-gift", 56)), "clickRewardBtn"),
			made("tianjia", thing("icon", icon("mobile-phone", 56)), "showAddShortcutBtnNode"),
		];
	},
};
