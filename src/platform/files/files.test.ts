import { files } from '@/platform/files';

test('a written document can be opened, another one cannot', async () => {
  const address = await files.writeBase64('caches', 'facture.pdf', btoa('%PDF-1.4'));
  await expect(files.openPdf(address)).resolves.toBeUndefined();
  await expect(files.openPdf('file:///caches/other.pdf')).rejects.toThrow('no such file');
});
