import { Component } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { hosts } from "../scripts/platform/hosts";
import { PlatformJudge } from "../scripts/platform/PlatformJudge";
import { settings } from "../scripts/settings";

/** Recommends one program on WeChat, while the switch for it is on. */
export class tryPlayBG extends Component {
	override start(): void {
		this.node.active = PlatformJudge.isWX && GameApp.dataManager.cp_on_off;
	}

	clickBtn(): void {
		hosts.openProgram(settings.platform.wx.recommendedAppId);
	}

	close(): void {
		this.node.active = false;
	}
}
