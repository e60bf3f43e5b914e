import { Level4192 } from "../../game/subLevelCode4/Level4192";
import {
	dance,
	faint,
	greet,
	type Motion,
	motion,
	posing,
	rage,
	run,
	shiver,
	sneak,
	sweat,
	swing,
	talk,
	walk,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { alley, livingRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { door, painting } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { meter, person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4192, () => {
	const hose = picture(
		"hose",
		100,
		100,
		() =>
			line("M50 22A28 28 0 1 1 22 50A28 28 0 0 1 50 22H84", "#2fa7a0", 13) +
			line("M50 38A12 12 0 1 1 38 50", "#4fc9b0", 9) +
			box(78, 10, 20, 24, "#f5b730", 4) +
			hang(icon("droplet", 30), 90, 52) +
			hang(icon("droplet", 24), 76, 70),
	);

	const nest = picture(
		"nest",
		100,
		100,
		() =>
			line("M4 12H96", "#9a6238", 9) +
			shape("M50 10Q90 24 84 58T50 96T16 58T50 10z", "#f5b730") +
			line("M20 42Q50 54 80 42M18 62Q50 74 82 62", "#d98f1f", 6) +
			disc(50, 76, 9, "#5a3a1c"),
	);

	/** Several of a kind round his head. */
	const around = (what: "honeybee" | "droplet") =>
		picture(`${what} around`, 250, 190, () =>
			times(5, (i) =>
				at(100 - 96 * Math.cos(i * 0.785), 88 - 84 * Math.sin(i * 0.785), markup(icon(what, 52))),
			),
		);

	/** He puts away what he has worked with. */
	const done = (motion: Motion): Motion => ({ ...motion, usesUp: true });

	/** It is warm and bright inside. */
	const litWindow = shining(
		picture(
			"lit window",
			190,
			220,
			() =>
				box(0, 0, 190, 220, "#6f5a4c", 10) +
				box(12, 12, 166, 196, "#ffd98a", 4) +
				shape("M12 12H60Q52 90 12 120zM178 12H130Q138 90 178 120z", "#f2a65a") +
				box(91, 12, 8, 196, "#6f5a4c"),
		),
		LAMPLIGHT,
	);
	const thief = { clothes: "sporty", top: "black", trim: "#4d4456" } as const;
	const granny = { clothes: "tunic", top: "purple", trim: "pink" } as const;

	return {
		row: {
			configId: 4192,
			levelName: "逃离坏人",
			title: "小偷想把奶奶背走！\n累垮他，奶奶才能脱身",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4192, {
			place: livingRoom({ without: ["sofa", "picture", "carpet"], time: "night", freeCorners: true }),
			things: (acts) => [
				motto("防火防盗"),
				thing("", painting()).at(-230, 300),
				nearer(
					person(
						"4192_2",
						"old-woman",
						granny,
						{ ...acts("4192_2"), speaks: talk(), rides: greet(), "4192_9_1": dance() },
						{ ggx: { shoes: "red" } },
					)
						.at(-216, -255)
						.scaled(1.05)
						.hidden(),
				),
				nearer(
					person("4192_3", "ninja", thief, {
						...acts("4192_3"),
						idle: sneak(),
						idle2: sweat(),
						"4192_5_2": shiver({ look: { hat: around("droplet") } }),
						"4192_11": faint({ side: "left" }),
						"4192_12_2": run({ face: "happy" }),
					})
						.at(206, -255)
						.scaled(1.17)
						.hidden(),
				),
				// On a tall phone there is room for her words below it.
				higher(meter("wenduji_1", 8, "flexed-biceps", { empties: true }).at(0, 440).hidden(), 56),
				thing("bg1", alley({ only: ["pipe", "boxes"], time: "night" })),
				group(
					"4192_1",
					// Somebody has seen everything.
					thing("", litWindow).at(-172, 405),
					thing("", icon("cat", 130)).at(-172, 365),
					// She is home.
					thing("", door({ width: 240, height: 470, color: "#4f8f8a" })).at(235, 105),
					thing("", icon("potted-plant", 130)).at(75, -72),
					nearer(person("follower", "ninja", thief, { idle: sneak() }).at(-238, -255).scaled(1.15)),
					nearer(
						person(
							"walker",
							"old-woman",
							{ ...granny, holds: icon("shopping-bags", 150), holdsIn: "left" },
							{
								idle: posing(
									{ handL: [84, -4], handR: [72, 42], lean: -4, head: -2, legR: 9 },
									{ face: "winking" },
								),
							},
						)
							.at(176, -255)
							.scaled(1.22),
					),
				),
			],
			tray: {},
			onto: ["4192_2", "4192_3"],
			speaker: "4192_2",
			items: {
				xz: {
					look: "package",
					plays: done(walk({ thing: icon("package", 150), face: "straining" })),
					hint: "纸箱给小偷，楼梯很长",
					says: "搬上六楼……哎呀，错了，搬下来。",
				},
				xsy: {
					look: "lotion-bottle",
					// Before his chest, so that the foam isn't in her face.
					plays: done(
						motion(0.6, { look: { wears: icon("bubbles", 110) }, face: "tired" }, (share, _, length) => {
							const rub = 12 * swing(share, length, 0.6);
							return { handL: [24, 72 + rub], handR: [32, 84 - rub], lean: -2, head: 5 };
						}),
					),
					hint: "洗手液给小偷，先洗手",
					says: "进门先洗手！指甲缝，洗二十遍！",
				},
				sg: {
					look: hose,
					plays: work({ thing: hose, face: "happy" }),
					hint: "水管给小偷，冲一冲",
					says: [["4192_3", "凉水澡？奶奶，我还穿着衣服！"]],
				},
				st: {
					look: "flashlight",
					// Beside her face, not before it.
					plays: done(
						posing(
							{ handL: [30, 304], handR: [34, 44], lean: -5, head: 4 },
							{ face: "tired", thing: icon("flashlight", 110), side: "left", watches: "left" },
						),
					),
					hint: "手电筒给小偷，请他举着",
					says: "举高点，别动！奶奶要穿一百根针。",
				},
				mfw: {
					look: nest,
					plays: run({ look: { hat: around("honeybee") }, face: "scared" }),
					hint: "蜂窝给小偷，蜜蜂陪跑",
					says: "去，摘点蜂蜜！记得跑快一点。",
				},
				lz: {
					look: "hot-pepper",
					plays: rage({ look: { skin: "red", hat: icon("fire", 130) } }),
					hint: "辣椒给小偷，奶奶说不辣",
					says: "自己种的，一点都不辣。水？没有水。",
				},
				ggx: {
					look: "high-heeled-shoe",
					plays: dance({ face: "tired" }),
					hint: "红色高跟鞋给奶奶，开跳！",
					says: [["4192_3", "还跳？奶奶，都三个小时了！"]],
				},
				bk: {
					look: "ice",
					plays: shiver({ look: { skin: "blue", hat: icon("ice", 130) } }),
					hint: "冰块给小偷，凉快凉快",
					says: "看你热的！冰块顶着，别客气。",
				},
				jg: {
					onto: "4192_3",
					look: "peanuts",
					plays: sweat({ thing: icon("peanuts", 100), face: "happy" }),
					says: [["4192_3", "花生真香，力气全回来了！奶奶，跟我走！"]],
				},
				gz: {
					onto: "4192_3",
					look: "beverage-box",
					plays: sweat({ thing: icon("beverage-box", 100), face: "happy" }),
					says: [["4192_3", "果汁真甜！奶奶，您也跟我走！"]],
				},
			},
			voices: { "4192_2": "oldWoman", "4192_3": "man", walker: "oldWoman" },
			lines: {
				1: ["walker", "那小伙子跟了我三条街，一定想帮我拎菜！"],
				2: ["4192_2", "来都来了，年轻人，帮奶奶干点活！"],
				11: ["4192_3", "我去自首……派出所里，能坐下……"],
				14: ["4192_2", "这就累啦？那奶奶自己去跳下一场！"],
				16: ["4192_3", "花生？！吃一口，我就有力气跑了！"],
				17: ["4192_3", "果汁？！喝一口，我又能扛东西了！"],
				18: ["4192_2", "奶奶不饿。收好，别让他吃着！"],
				15: ["4192_2", "这小伙子真热心，还背我去散步！"],
			},
		}),
	};
});
