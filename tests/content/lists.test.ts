import { expect, test } from "vitest";
import { type ListTitle, listOf } from "../../content/tables/catalogue";

const idsOf = (title: ListTitle) => listOf(title).data.map(({ levelId }) => levelId);

test("the music begins with the songs and ends with the people; a level that names its lists is in no other", () => {
	const music = idsOf("音乐连线");
	expect([...music.slice(0, 5), music.at(-1)]).toEqual([7002, 7003, 7004, 7005, 7006, 7001]);
	expect(music).toContain(8014);
	expect(idsOf("对话选择")).not.toContain(8014);
	expect(idsOf("最新关卡")).not.toContain(8006);
});

test("some levels are marked as new or as much played", () => {
	const states = new Set(listOf("最新关卡").data.map((entry) => "state" in entry && entry.state));
	expect([...states].sort()).toEqual(["0", "1", "2"]);
});
