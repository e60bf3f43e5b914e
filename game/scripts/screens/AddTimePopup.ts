/*
 * Offers a player extra seconds for a video: init stores the level and its layer and shows the
 * offer, then one button handler passes those seconds to the layer, while the other leads to the
 * result popup.
 */
import type { Label } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { LevelConfig } from "../data/tables";
import { offerAdvertPlaces } from "./advertPlaces";
import type { layer } from "./layer";
import { Popup } from "./Popup";
import { ResultPopup } from "./ResultPopup";
import { reportVideo, watchVideo } from "./watchVideo";

/** The clock has run out: more time for a video, or the level is lost. */
export class AddTimePopup extends Popup {
	timelabel!: Label;
	config!: LevelConfig;
	layerScript!: layer;
	/** The seconds on offer. */
	time = 0;

	/**
	 * Must run before either button handler, since both read the fields set here.
	 */
	init(config: LevelConfig, panel: layer): void {
		this.config = config;
		this.layerScript = panel;
		this.time = config.time + GameApp.appConst.addTime;
		GameApp.audioManager.playEffect("lose");
		this.timelabel.text = `${this.time}`;
		offerAdvertPlaces(this, "msg_ad9", [this.closeBtn], [this.node.find("pop_bd/btn1"), 15]);
	}

	clickAddTimeBtn(): void {
		this.click();
		watchVideo(() => {
			reportVideo(this.config, "加时");
			// Each is checked on its own, as either may be gone once the video ends; a closed
			// popup still grants the time.
			if (this.layerScript.valid) this.layerScript.addTime(this.time);
			if (this.valid) this.close();
		});
	}

	override clickCloseBtn(): void {
		this.click();
		GameApp.uiManager?.showPopup("ResultPopup", (popup) => popup.get(ResultPopup)?.init(this.config, false));
	}
}
