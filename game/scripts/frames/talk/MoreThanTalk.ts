import { GameApp } from "../../app/GameApp";

/** Where no reply is right, the first one isn't held against the player: all questions before had one. He reads so instead. */
export class MoreThanTalk {
	private wasTold = false;

	/** Whether the player is only told this time that words don't answer a question; once in a level. */
	tells(question: { readonly ans: readonly unknown[] } | undefined): boolean {
		if (question?.ans.length || this.wasTold) return false;
		this.wasTold = true;
		GameApp.uiManager?.showToast("光说没用了，看看四周，动动手！");
		return true;
	}
}
