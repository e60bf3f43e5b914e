import { Component } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { hosts } from "../platform/hosts";
import { PlatformJudge } from "../platform/PlatformJudge";

/** Opens the customer-service chat of WeChat; elsewhere the button is hidden. */
export class KeFuBtn extends Component {
	override start(): void {
		this.node.active = PlatformJudge.isWX;
	}

	clickKeFuBtn(): void {
		GameApp.audioManager.playEffect("click");
		hosts.openCustomerService();
	}
}
